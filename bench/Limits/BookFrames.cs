namespace Bench.Limits;

/// <summary>The menu's frames from the wish for a book on until it can be read.</summary>
internal sealed class BookFrames : ILimit
{
    public string Name => "a frame of the menu while a book of 20 MB comes in and unpacks";
    public double Max => 8;
    public string Unit => "ms in the longest";
    public int Rounds => 3;

    public double Measure()
    {
        using var menu = new MenuWithBook();
        menu.LongestFrame = 0;
        menu.Download();
        return menu.LongestFrame;
    }
}
