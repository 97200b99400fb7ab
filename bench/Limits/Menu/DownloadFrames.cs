namespace Bench.Limits;

/// <summary>The menu's frames from the first wish for what isn't here until all of it has come.</summary>
internal sealed class DownloadFrames(string name, Func<TimedMenu> open) : ILimit
{
    public string Name => name;
    public double Max => 8;
    public string Unit => "ms in the longest";
    public int Rounds => 3;

    public double Measure()
    {
        using var menu = open();
        menu.LongestFrame = 0;
        menu.Download();
        return menu.LongestFrame;
    }
}
