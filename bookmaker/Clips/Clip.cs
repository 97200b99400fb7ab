namespace Bookmaker;

/// <summary>A thing with a time of its own, which <see cref="Page.PlayClip"/> plays.</summary>
public class Clip : Thing
{
    /// <summary>What key poses call the drawing with all that it has.</summary>
    internal const string Whole = "whole";

    /// <summary>The part that carries head, arms and tail along.</summary>
    internal const string Body = "body";

    internal Clip(Page page, string name, Thing? parent, Vector2 at) : base(page, name, parent, at)
    {
    }

    /// <summary>What its time is counted in: 1 for whole seconds.</summary>
    internal float FramesPerSecond { get; init; } = 1;
}
