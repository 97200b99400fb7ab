using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something in the air that moves all the time and answers a touch. It is hidden while an island is open.</summary>
/// <param name="Sound">The sound of its answer.</param>
/// <param name="Area">The size of the area in which it feels a finger.</param>
internal sealed record FlyingThing(string Sound, Vector2 Area)
{
    /// <summary>The name by which clips move all of it.</summary>
    public const string Picture = "Picture";

    /// <summary>Seconds until its flight begins, at most.</summary>
    private const float MaxDelay = 2.5f;

    /// <summary>Plays all the time.</summary>
    public required Clip Flight { get; init; }

    /// <summary>Plays at a touch. It moves parts of the <see cref="Picture"/>.</summary>
    public required Clip Answer { get; init; }

    public int Order { get; init; } = SeaSortingOrders.Flying;

    public SceneObject Make(SceneObject picture)
    {
        picture.Name = Picture;
        picture.Add(new SortingGroup { Order = Order });
        var area = new BoxCollider { Size = Area, IsTrigger = true };
        var answers = new AnimatorMachine { States = ["still", new(FlyingObjects.Answering, Answer) { Transitions = [new("still")] }] };
        var flying = new FlyingObjects
        {
            _triggerCollider = area,
            _secondaryAnimator = picture.Add(new Animator(answers) { Enabled = false }),
        };
        // So that no two of a kind move alike.
        var begin = new DelayEvent { _delay = Chance.Range(0, MaxDelay) };
        var thing = new SceneObject("Flying", area, new CornerTouchFilter(), new FlightAltitude(),
            new ObjectView { disableChildren = true, disableCollider2D = true, width = -7 });
        var flight = thing.Add("Flight", flying, begin);
        flight.Add(picture);
        var animator = flight.Add(new Animator(new AnimatorMachine { States = [new("flies", Flight)] }) { Enabled = false });
        begin._onStart.Add(() => animator.Enabled = true);
        thing.Add(new TouchReaction { _reaction = flying.Answer, _sound = Content.Sound(Sound) });
        return thing;
    }
}
