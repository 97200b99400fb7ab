using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials.Feeding;

/// <summary>
/// Answers how the child does in both tasks, and celebrates when they are done. To a child who rests the hand shows how to feed a
/// guest, and then which fruit the basket would like.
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
    private int _finished;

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
                NoteRight();
                _narrator.NoteRight();
            });
            tasks._actionFail.Add(() =>
            {
                sounds.PlayOneShot(notYet);
                NoteMiss();
                _narrator.NoteMiss();
            });
            tasks._taskQueueCompleted.Add(Finish);
        }
        foreach (var guest in _guests)
            guest._begged.Add(NoteMiss);
    }

    protected override Transform? NextToTouch()
    {
        // A guest's joy is to be seen first.
        if (Array.Exists(_guests, static guest => guest.IsEnjoying))
        {
            NoteBusy();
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
            _hand.Lead(guest.Treat!).FadeIn().Down().Rest(0.4f).MoveTo(guest.Transform, 1.2f).Up().Rest(0.3f).FadeOut().MoveTo(fruit, 0.4f)
                .FadeIn().Tap().Rest(1.8f).FadeOut().Up().Rest(0.4f).Repeat();
    }

    protected override void Hide() => _hand.Hide();

    public void StartOver()
    {
        _finished = 0;
        _feeding._taskHandler.Initialize();
        _picking._taskHandler.Initialize();
    }

    private void Finish()
    {
        if (++_finished < 2)
            return;
        _celebration.Begin();
        foreach (var guest in _guests)
            guest.Dance();
    }
}
