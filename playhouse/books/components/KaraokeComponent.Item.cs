namespace Playhouse.Books;

public sealed partial class KaraokeComponent
{
    /// <summary>A word, with the seconds of the sound between which it is spoken.</summary>
    internal readonly record struct Item(int index, float from, float to)
    {
        public bool Holds(float seconds) => from <= seconds && seconds < to;
    }
}
