namespace Bench.Limits;

/// <summary>The menu's frames from the first tap on until two games have come.</summary>
internal sealed class DownloadFrames : ILimit
{
    public string Name => "a frame of the menu while 20 MB come in";
    public double Max => 8;
    public string Unit => "ms in the longest";
    public int Rounds => 3;

    public double Measure()
    {
        using var menu = new DownloadingMenu();
        menu.LongestFrame = 0;
        menu.Download();
        return menu.LongestFrame;
    }
}
