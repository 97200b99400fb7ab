namespace Bookmaker;

/// <summary>Bars a way of a maze while it is closed.</summary>
public sealed class Gate
{
    private readonly Plain _bar;

    internal Gate(Thing thing) =>
        _bar = new Plain(thing.Page, "MazeToggleCollision", "Start", "Stop").Set("object", Reference.ToPlace(thing));

    /// <summary>Lets the hero through.</summary>
    public Order Open => _bar.Off;

    public Order Close => _bar;
}
