namespace Playhouse.Shell;

public sealed class RatePopupAnalytics : Component
{
    private static readonly PerRun<string> _typeShow = new(() => "");

    /// <summary>Why grown-ups are asked, in the words of the events.</summary>
    public static string TypeShow { get => _typeShow.Value; set => _typeShow.Value = value; }
}
