/*
 * Counts finished tasks, shows the count as full hearts and celebrates a complete set. AddTo
 * builds the parts and ties End to the signal that a room is being left; OnWake lets the task
 * handler drive the counter, and the counter drive Fill and Celebrate. Counter and hearts are
 * reset separately, because the next round may begin while the last is still celebrated.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cooking;

/// <summary>Three dishes served, each of which fills a heart under the roof, and then the celebration.</summary>
internal sealed class CafeRound : Component
{
    internal Figure[] _hearts = [];
    internal Counter _served = null!;
    internal Celebration _celebration = null!;
    internal GuestCelebration _guestCelebration = null!;
    internal GlobalTaskHandler _tasks = null!;

    private const string Full = "heart.full";

    /// <summary>
    /// One heart is made for each place. Fill picks hearts by the count, so Serving.DishesPerRound
    /// must not exceed the number of places.
    /// </summary>
    private static readonly Vector2[] _places = [(-1, 4.92f), (0, 4.92f), (1, 4.92f)];

    private int _full;

    public static CafeRound AddTo(SceneObject root, Cafe cafe)
    {
        // The raccoon stands behind the counter, so a heart rides on the cloud.
        var celebration = root.AddCelebration(withRaccoon: false);
        cafe.Narrator.SpeakFor(celebration);
        var prize = Content.Figure("heart", scale: 2);
        celebration.SceneObject.Find("Cloud")!.Add("Prize", at: (-0.1f, 0.9f), prize).WithTouchReaction(Movements.Squash, "heart-fill");
        prize.Get<Figure>()!.Show(Full);
        prize.Add(new ClipPlayer { First = Movements.Pulse });

        var round = root.Add(new CafeRound
        {
            _hearts = [.. _places.Select(place => root.Add(Content.Figure("heart", scale: 0.85f), place).Get<Figure>()!)],
            _served = root.Add(new Counter { _maxValue = Serving.DishesPerRound }),
            _celebration = celebration,
            _guestCelebration = root.Add(new GuestCelebration
            {
                _guests = [.. cafe.Guests.Select(static guest => guest.Get<CommonCharacterAnimator>()!)],
            }),
            _tasks = cafe.Tasks,
        });
        foreach (var heart in round._hearts)
            heart.SceneObject.Add(new SortingGroup { Order = CafePlaces.CounterOrder + 1 });
        root.ListenTo<MiniGamesChannel.ReturnBeganSignal>(round.End);
        return round;
    }

    protected override void OnWake()
    {
        _tasks._initialized.Add(Begin);
        _tasks._actionDone.Add(_ => _served.AddValue(1));
        _served._valueChanged.Add(Fill);
        _served._counted.Add(Fill);
        _served._counted.Add(_ => StartCoroutine(Celebrate()));
    }

    /// <summary>Empties the hearts and begins a round. Hearts that are still celebrated stay full.</summary>
    public void Begin()
    {
        _served.ResetToDefault();
        if (!_celebration.IsShown)
            Show(0);
    }

    /// <summary>Ends the round because its room is being left.</summary>
    public void End()
    {
        // Stopped first, or a waiting Celebrate could still begin a task after the room is left.
        // Begin comes last because it empties the hearts only once the celebration isn't shown.
        StopCoroutines();
        _celebration.End();
        _guestCelebration.End();
        Begin();
    }

    /// <summary>
    /// Needs a count from 1 to the number of hearts: the second dish fills _hearts[1], while 0
    /// would index -1 and throw.
    /// </summary>
    private void Fill(int served)
    {
        Show(served);
        var heart = _hearts[served - 1];
        heart.SceneObject.BurstStars(heart.Transform.Position);
        heart.Transform.PunchScale((0.5f, 0.5f), 0.6f, swings: 3);
        Content.Sound("heart-fill").PlayOnce();
    }

    private void Show(int full)
    {
        _full = full;
        for (var i = 0; i < _hearts.Length; i++)
            _hearts[i].Show(i < full ? Full : "heart.empty");
    }

    private IEnumerator<Wait> Celebrate()
    {
        _celebration.Begin();
        _guestCelebration.Begin();
        yield return Wait.NextFrame;
        // The room plays on, so the next dish counts already.
        _tasks.BeginTask();
        yield return Wait.While(() => _celebration.IsShown);
        _guestCelebration.End();
        // A dish served during the celebration has already called Show(1), so _full is 1 instead
        // of 3 and that heart must stay. Only an untouched full row is emptied.
        if (_full == _hearts.Length)
            Show(0);
    }
}
