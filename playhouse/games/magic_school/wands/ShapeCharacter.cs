using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Somebody with a face, who fills a shape once it is drawn, in its color, and fades with its line.</summary>
internal sealed class ShapeCharacter : Component
{
    private const float Richness = 1.5f;

    private static readonly Clip _arrive = new("arrive", 0.6f,
        Clip.Scale(Clip.Middle, (0, 0.4f), (0.22f, 1.04f), (0.36f, 0.97f), (0.5f, 1)),
        Clip.Scale("face", (0, 0), (0.16f, 0), (0.36f, 1.25f), (0.48f, 0.92f), (0.6f, 1)))
    { SkipsBlend = true };

    private static readonly Clip _cheer = new("cheer", 1.8f,
        Clip.Show("lids", (0.05f, "happy")),
        Clip.Show("mouth", (0.05f, "open")),
        Clip.Lift("face", (0, 0), (0.15f, 0.14f), (0.3f, 0), (0.45f, 0.14f), (0.6f, 0), (0.75f, 0.1f), (0.9f, 0)),
        Clip.Turn("face", (0, 0), (0.2f, 5), (0.5f, -5), (0.8f, 4), (1.1f, 0)))
    { StaysAtEnd = true };

    internal Figure _figure = null!;

    /// <summary>The figure and its line.</summary>
    internal Transform _content = null!;

    private ClipPlayer _player = null!;

    /// <summary>Its shape is still to be drawn.</summary>
    public bool IsAsleep => !_figure.SceneObject.Active;

    protected override void OnWake()
    {
        _player = _figure.SceneObject.Add(new ClipPlayer());
        Hide();
    }

    protected override void OnDisable() => _content.Scale = Vector3.One;

    protected override void OnLateFrame()
    {
        var alpha = Shaders.Global.GetNumber(PathLine._lineAlpha);
        if (_figure.Alpha != alpha)
            _figure.Alpha = alpha;
    }

    /// <summary>The shape is empty again.</summary>
    public void Hide() => _figure.SceneObject.Active = false;

    /// <summary>In the color in which the shape is drawn at the moment.</summary>
    public void ComeAlive()
    {
        _figure.Part("skin-body").Get<SpriteRenderer>()!.Color = Richer(Shaders.Global.GetColor(PathLine._dotsTint));
        _figure.SceneObject.Active = true;
        _player.Play(_arrive);
    }

    /// <summary>Rejoices, and vanishes with its line in a burst of stars, before both would fade to gray.</summary>
    public void Cheer()
    {
        _player.Play(_cheer);
        _content.ScaleTo(0, 0.4f).Ease(Ease.InBack).Delay(0.65f).OnDone(() => SceneObject.Parent!.BurstStars(_content.Position));
    }

    /// <summary>The dots' own color is so pale that a whole figure would look gray in it.</summary>
    private static Color Richer(Color pale) =>
        new(1 - (1 - pale.R) * Richness, 1 - (1 - pale.G) * Richness, 1 - (1 - pale.B) * Richness);
}
