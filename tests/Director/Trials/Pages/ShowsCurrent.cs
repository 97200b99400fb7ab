using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Pages;

/// <summary>Lets the mark of a row's current item grow, with a sound.</summary>
internal sealed class ShowsCurrent : Component
{
    internal List<Transform> _marks = [];
    internal float _grown = 1.3f;
    internal SoundClip _sound = null!;
    internal readonly SceneEvent<int> _changed = new();

    // In a fling, more sounds than this would be a buzz.
    private const float LeastPause = 0.07f;

    private int _shown;
    private float _silentUntil;

    protected internal override void OnStart() => Show(0);

    protected internal override void OnLateFrame()
    {
        var current = Get<UiScrollBase>()!.CurrentId;
        if (current == _shown)
            return;
        Show(current);
        if (Clock.Time < _silentUntil)
            return;
        _silentUntil = Clock.Time + LeastPause;
        _sound.PlayOnce(0.5f);
    }

    private void Show(int current)
    {
        Resize(_marks[_shown], 1);
        Resize(_marks[current], _grown);
        _shown = current;
        _changed.Raise(current);
    }

    private static void Resize(Transform mark, float size)
    {
        Tweens.Kill(mark);
        mark.ScaleTo(size, 0.3f).Ease(Ease.OutBack);
    }
}
