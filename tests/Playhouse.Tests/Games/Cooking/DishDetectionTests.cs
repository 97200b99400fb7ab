/*
 * Lets a dish look for guests beneath it and records who is fed. The constructor wires a ray cast
 * trigger, the identifiers of the guests and a reaction player into one invoker, whose two events
 * append to a string. Several detections in one test thus leave their results in order, as in
 * "FoxHippoFox".
 */
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>Who is fed when the child lets go of a dish.</summary>
public sealed class DishDetectionTests : GuestRig
{
    private readonly PlayerDetectedEventInvoker _dish;
    private readonly TaskActionVisualizer _reactions;
    private string _fed = "";

    public DishDetectionTests()
    {
        var thing = Host.Root.Add("Dish");
        _reactions = thing.Add(new TaskActionVisualizer());
        _dish = thing.Add(new PlayerDetectedEventInvoker
        {
            _rayCastTrigger = thing.Add(new CircleRayCastTrigger
            {
                _circleRayCastData = new() { _maxRayRadius = 0.7f, _maxRayDistance = 0 },
            }),
            _playerIdentifiersData = Guests.Ids,
            _taskActionVisualizer = _reactions,
        });
        _dish._detected.Add(guest => _fed += guest.Name);
        _dish._notDetected.Add(() => _fed += "nobody");
    }

    [Theory]
    [InlineData("free", "Fox")]
    [InlineData("busy", "nobody")]
    [InlineData("busy, open mouth", "Fox")]
    [InlineData("stranger", "nobody")]
    [InlineData("far away", "nobody")]
    public void A_guest_takes_it_unless_it_is_busy_with_a_closed_mouth(string how, string fed)
    {
        var fox = AddGuest();
        if (how.StartsWith("busy", StringComparison.Ordinal))
            Occupy(fox, opensMouth: how.EndsWith("mouth", StringComparison.Ordinal));
        // The boot's identifier is not among those of the guests, so the collider is hit but not
        // accepted.
        if (how == "stranger")
            fox.Get<ObjectIdentifier>()!._identifiersData = CafeId.Boot;
        if (how == "far away")
            fox.Transform.Position = (3, 0);
        _dish.TryDetect();
        Assert.Equal(fed, _fed);
    }

    [Fact]
    public void One_of_two_is_fed_and_whom_it_touched_first_comes_first()
    {
        var (fox, hippo) = (AddGuest(), AddGuest(CafeId.Hippo));
        // Half a unit apart, both guests are within the radius of 0.7, so the choice does not
        // depend on distance alone.
        hippo.Transform.Position = fox.Transform.Position + (0.5f, 0);
        _dish.TryDetect();
        _dish.CacheByCollider(hippo.Get<Collider>()!);
        _dish.TryDetect();
        // The cached hippo loses its precedence when it is busy with a closed mouth, and the fox
        // is fed again.
        Occupy(hippo);
        _dish.TryDetect();
        Assert.Equal("FoxHippoFox", _fed);
    }

    [Fact]
    public void A_reaction_can_be_cut_short_and_the_next_may_begin_before_it_is_over()
    {
        AddGuest();
        var cancelled = "";
        // The first two detections start plays 1 and 2. Canceling reaches 2, the latest, and a
        // further cancel finds nothing to stop. Play 3 is canceled from within its own detection,
        // which makes the record "23".
        _reactions._correctActionVisualizer = new Pause(number => cancelled += number);
        _dish.TryDetect();
        _dish.TryDetect();
        _dish.CancelPlay();
        Assert.Equal("2", cancelled);
        _dish.CancelPlay();

        // By whoever is told of the guest.
        _dish._detected.Add(_ => _dish.CancelPlay());
        _dish.TryDetect();
        Assert.Equal("23", cancelled);
        Assert.Empty(Host.Errors);
    }

    /// <summary>Tells which of its plays is canceled.</summary>
    private sealed class Pause(Action<int> cancelled) : IVisualizationPlayer
    {
        private int _plays;

        public async Task Play(CancellationToken cancellation)
        {
            // The number is taken at the start, so the record names the play that was canceled.
            // The task has no end of its own and finishes through its token.
            var number = ++_plays;
            var end = new TaskCompletionSource();
            cancellation.Register(() =>
            {
                cancelled(number);
                end.SetCanceled(cancellation);
            });
            await end.Task;
        }
    }
}
