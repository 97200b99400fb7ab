using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials.Feeding;

/// <summary>
/// Answers how the child does in both tasks. The stall is filled again and again; it celebrates once all guests have eaten and the
/// basket is full. To a child who rests the hand shows how to feed a guest, and then which fruit the basket would like.
/// </summary>
internal sealed class Picnic : Hints<Transform>
{
    internal Guest[] _guests = [];
    internal Basket _basket = null!;
    internal SingleTaskVisualizationHandler _feeding = null!;
    internal SingleTaskVisualizationHandler _picking = null!;
    internal HintHand _hand = null!;
    internal Narrator _narrator = null!;
    internal Celebration _celebration = null!;

    private readonly HashSet<BaseTaskVisualizationHandler> _known = [];
    private bool _areSated;

    protected override bool KnowsStep => _known.Count == 2;

    private Guest? Hungry => Array.Find(_guests, static guest => guest.Treat != null);

    protected internal override void OnWake()
    {
        var sounds = SceneObject.Add(new SoundPlayer { _track = "Effects" });
        var (right, notYet) = (SceneObject.AddSoundItem("picnic", "right"), SceneObject.AddSoundItem("picnic", "not-yet"));
        _narrator.SpeakFor(_celebration);

        foreach (var tasks in (SingleTaskVisualizationHandler[])[_feeding, _picking])
        {
            tasks._onActionVisualizationStart.Add(() =>
            {
                _known.Add(tasks);
                sounds.PlayOneShot(right);
                ReportSuccess();
                _narrator.ReportSuccess();
            });
            tasks._actionFail.Add(() =>
            {
                sounds.PlayOneShot(notYet);
                ReportMiss();
                _narrator.ReportMiss();
            });
        }
        _feeding._taskQueueCompleted.Add(() =>
        {
            _areSated = true;
            Finish();
        });
        _picking._taskQueueCompleted.Add(() =>
        {
            _picking._taskHandler.Initialize();
            Finish();
        });
        foreach (var guest in _guests)
            guest._begged.Add(ReportMiss);
    }

    protected override Transform? NextTarget()
    {
        if (_celebration.IsShown)
            return null;
        // A guest's joy is to be seen first.
        if (Array.Exists(_guests, static guest => guest.IsEnjoying))
        {
            ReportActivity();
            return null;
        }
        return (Hungry?.Treat ?? _basket.Next)?.Transform;
    }

    protected override void Show(Transform thing)
    {
        var (guest, fruit) = (Hungry, _basket.Next);
        if (guest == null)
            _hand.Tap(fruit!);
        else if (fruit == null)
            _hand.Drag(guest.Treat!, guest.Transform);
        else
            _hand.BeginGesture(guest.Treat!).FadeIn().Down().Take().Rest(0.4f).MoveTo(guest.Transform, 1.2f).Up().Rest(0.3f).FadeOut()
                .Drop()
                .MoveTo(fruit, 0.4f).FadeIn().Tap().Rest(1.8f).FadeOut().Up().Rest(0.4f).Repeat();
    }

    protected override void Hide() => _hand.Hide();

    public void StartOver()
    {
        _areSated = false;
        _basket.Empty();
        _picking._taskHandler.Initialize();
        _basket.PourOut();
        foreach (var guest in _guests)
            guest.SitDown();
        Delay(_feeding._taskHandler.Initialize, 0.8f);
    }

    private void Finish()
    {
        if (!_areSated || !_basket.IsFull || _celebration.IsShown)
            return;
        _celebration.Begin();
        foreach (var guest in _guests)
            guest.Dance();
    }
}
