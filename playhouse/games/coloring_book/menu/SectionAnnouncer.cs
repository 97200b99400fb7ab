using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>Says what the section in the middle is called, once it has rested there for a moment, and none twice in a row.</summary>
internal sealed class SectionAnnouncer : Component
{
    internal ColoringMainScroll _row = null!;
    internal Narrator _narrator = null!;

    /// <summary>Names of the spoken lines, indexed by the sections' ids.</summary>
    internal string[] _names = [];

    /// <summary>Seconds that a section must rest in the middle before its name is said.</summary>
    private const float Rest = 0.35f;

    private int _id = -1;
    private int _lastSaid = -1;
    private float _restTime;

    protected override void OnFrame()
    {
        // The game's own name comes first.
        if (_lastSaid < 0 && _narrator.IsSpeaking)
            return;
        var id = Touches.AreAtRest ? _row.Centered?.GetObjectID() ?? -1 : -1;
        _restTime = id == _id ? _restTime + Clock.FrameTime : 0;
        _id = id;
        if (id < 0 || id == _lastSaid || _restTime < Rest)
            return;
        _lastSaid = id;
        _narrator.Say(Content.Sound(_names[id]));
    }
}
