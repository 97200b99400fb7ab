/*
 * Counts finished tasks and shows the count in hearts. OnWake ties it together: each done action
 * adds one to _served, the counter's events fill a heart, and _counted also starts the
 * celebration, after which the next task begins.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Three dishes served, each of which fills a heart, and then the celebration.</summary>
internal sealed class Round : Component
{
    internal Figure[] _hearts = [];
    internal Counter _served = null!;
    internal Celebration _celebration = null!;
    internal GlobalTaskHandler _tasks = null!;

    protected override void OnWake()
    {
        _served.SetMaxValue(_hearts.Length);
        _served._valueChanged.Add(Fill);
        _served._counted.Add(Fill);
        _served._counted.Add(_ => StartRoutine(Celebrate()));
        _tasks._actionDone.Add(_ => _served.AddValue(1));
        _tasks._initialized.Add(Begin);
    }

    /// <summary>With empty hearts.</summary>
    public void Begin()
    {
        _served.ResetToDefault();
        foreach (var heart in _hearts)
            heart.Show("heart.empty");
    }

    /// <summary>
    /// Takes the count after adding, from 1 to the number of hearts: 1 fills _hearts[0].
    /// </summary>
    private void Fill(int served)
    {
        _hearts[served - 1].Show("heart.full");
        Content.Sound("heart-fill").PlayOnce();
    }

    private IEnumerator<Wait> Celebrate()
    {
        _celebration.Begin();
        yield return Wait.While(() => _celebration.IsShown);
        _tasks.BeginTask();
    }
}
