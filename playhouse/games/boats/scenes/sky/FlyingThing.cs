using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something in the air that lives by itself and answers a touch. It makes room while an island is open.</summary>
/// <param name="Sound">Of the answer.</param>
/// <param name="Area">In which it feels a finger.</param>
internal sealed record FlyingThing(string Sound, Vector2 Area)
{
    /// <summary>What clips call it.</summary>
    public const string Picture = "Picture";

    private const float Latest = 2.5f;

    /// <summary>Moves all the time.</summary>
    public required Clip Flight { get; init; }

    /// <summary>Moves the <see cref="Picture"/> alone.</summary>
    public required Clip Answer { get; init; }

    public int Order { get; init; } = SeaOrders.Flying;

    public SceneObject Make(SceneObject picture)
    {
        picture.Name = Picture;
        picture.Add(new SortingGroup { Order = Order });
        var area = new BoxCollider { Size = Area, IsTrigger = true };
        var flying = new FlyingObjects
        {
            _triggerCollider = area,
            _secondaryAnimator = picture.Add(new Animator(new AnimatorMachine { States = ["still", new(FlyingObjects.Answering, Answer) { Transitions = [new("still")] }] }) { Enabled = false }),
        };
        var begin = new DelayEvent { _delay = Chance.Range(0, Latest) };
        var thing = new SceneObject("Flying", area, new YieldsCorner(), new ObjectView { disableChildren = true, disableCollider2D = true, width = -7 });
        var flight = thing.Add("Flight", flying, begin);
        flight.Add(picture);
        var animator = flight.Add(new Animator(new AnimatorMachine { States = [new("flies", Flight)] }) { Enabled = false });
        // So that no two of a kind move alike.
        begin._onStart.Add(() => animator.Enabled = true);
        thing.Add(new Tickles { _answer = flying.Answer, _sound = Content.Sound(Sound) });
        return thing;
    }
}
