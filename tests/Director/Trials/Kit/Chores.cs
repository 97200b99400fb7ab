using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials.Kit;

/// <summary>Things to do in their order, each with the gesture that shows it. After the last comes the celebration.</summary>
internal sealed class Chores : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal Narrator _narrator = null!;
    internal Celebration _celebration = null!;
    internal (Transform Thing, Action Gesture)[] _chores = [];

    private int _done;
    private bool _isReplay;

    protected override bool KnowsStep => _isReplay;

    public void Try(Transform thing, bool isRight = true)
    {
        if (!isRight || thing != NextTarget())
        {
            _narrator.ReportMiss();
            return;
        }
        _narrator.ReportSuccess();
        ReportSuccess();
        if (thing is not LayoutRect)
            SceneObject.BurstStars(thing.Position);
        if (++_done == _chores.Length)
            _celebration.Begin();
    }

    public void StartOver()
    {
        _done = 0;
        _isReplay = true;
    }

    protected override Transform? NextTarget() => _done < _chores.Length ? _chores[_done].Thing : null;

    protected override void Show(Transform thing) => _chores[_done].Gesture();

    protected override void Hide() => _hand.Hide();
}
