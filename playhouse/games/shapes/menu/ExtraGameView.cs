/*
 * Takes the statistics when exposed, drops them when disposed, and in between puts the stored best
 * score on a label at each state update.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The best score of the endless game.</summary>
public sealed class ExtraGameView : StateComponent
{
    internal SceneObject? mScoreObject;
    internal Label? mScoreText;

    private StatisticManager? _statistics;

    protected override void OnExpose()
    {
        base.OnExpose();
        _statistics = IoC.Resolve<StatisticManager>();
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _statistics = null;
    }

    protected override void OnUpdateState()
    {
        // Without statistics the text is "0", and the score object is switched on all the same.
        mScoreText?.Text = $"{_statistics?.GetValue(StatisticKey.ExtraGameBestScore) ?? 0}";
        mScoreObject?.Active = true;
    }
}
