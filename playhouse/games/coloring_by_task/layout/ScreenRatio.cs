namespace Playhouse.Games.ColoringByTask;

/// <summary>Knows the shape of the screen, for layouts that differ by it.</summary>
internal sealed class ScreenRatio : Component
{
    private const float HDRatio = 1.7f;
    private const float HDPlusRatio = 2.1f;

    private static readonly PerRun<ScreenRatio?> _instance = new();

    /// <summary>The one that woke last.</summary>
    public static ScreenRatio? Instance => _instance.Value.Alive();

    public RatioType Type { get; set; }

    protected override void OnWake()
    {
        _instance.Value = this;
        SetRatioType();
    }

    public void SetRatioType() => Type = TypeOf((float)Screen.Width / Screen.Height);

    internal static RatioType TypeOf(float widthByHeight) => widthByHeight switch
    {
        >= HDPlusRatio => RatioType.HD_PLUS,
        >= HDRatio => RatioType.HD,
        _ => RatioType.VGA,
    };
}
