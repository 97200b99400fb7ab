using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Hints whose hand waits two seconds by itself, so that their own pauses are shorter by as much.</summary>
internal abstract class TutorialHints<T> : Hints<T> where T : Component
{
    protected TutorialHints()
    {
        _newcomerPause = 0;
        _pause = 4;
    }
}
