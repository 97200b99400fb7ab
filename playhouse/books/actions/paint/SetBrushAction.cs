namespace Playhouse.Books;

/// <summary>Takes another brush. Each page that has some begins with the usual one.</summary>
public sealed class SetBrushAction : BaseAction
{
    private const float UsualRadius = 50;
    private const float UsualHardness = 5;

    private static readonly PerRun<float> _radius = new(static () => UsualRadius);
    private static readonly PerRun<float> _hardness = new(static () => UsualHardness);

    /// <summary>Below 0 for that of the last brush, like <see cref="hardness"/>.</summary>
    internal float radius;

    internal float hardness;

    /// <summary>In pixels of the screen. Below 1 it paints nothing.</summary>
    public static float Radius
    {
        get => _radius.Value;
        set => _radius.Value = value;
    }

    /// <summary>From 0, a breath of color with soft edges, to 10.</summary>
    public static float Hardness
    {
        get => _hardness.Value;
        set => _hardness.Value = value;
    }

    protected override void ReadSettings(Table data)
    {
        radius = data.GetFloat("radius", -1);
        hardness = data.GetFloat("hardness", -1);
    }

    public override void Awake()
    {
        base.Awake();
        (Radius, Hardness) = (UsualRadius, UsualHardness);
    }

    public override void Start()
    {
        if (radius >= 0)
            Radius = radius;
        if (hardness >= 0)
            Hardness = hardness;
        base.Start();
    }
}
