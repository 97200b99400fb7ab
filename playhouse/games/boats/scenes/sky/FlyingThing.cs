using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something in the air that moves all the time and answers a touch. It is hidden while an island is open.</summary>
/// <param name="Sound">The sound of its answer.</param>
internal sealed record FlyingThing(string Sound)
{
    private const string Still = "still";

    /// <summary>Plays all the time. It moves the picture by <see cref="Clip.Whole"/>.</summary>
    public required Clip Flight { get; init; }

    /// <summary>Plays over the flight at a touch. It moves the picture by <see cref="Clip.Middle"/>, so that both add up.</summary>
    public required Clip Answer { get; init; }

    public int Order { get; init; } = SeaSortingOrders.Flying;

    /// <param name="body">What feels a finger. Left out, it is all of the picture.</param>
    public SceneObject Make(SceneObject picture, SceneObject? body = null)
    {
        var flying = new FlyingObjects();
        picture.Add(flying);
        picture.Add(new SortingGroup { Order = Order });
        picture.Add(new Animator(new AnimatorMachine
        {
            States = [new("flies", Flight)],
            Above = [new("Answer", Still, new(FlyingObjects.Answering, Answer) { Transitions = [new(Still) { Blend = 0.4f }] })],
        })
        {
            // So that no two of a kind move alike.
            Speed = Chance.Range(0.85f, 1.15f),
        });
        body ??= picture;
        body.Add(new TouchReaction { _reaction = flying.Answer, _sound = Content.Sound(Sound) });
        body.Add(new CornerTouchFilter());
        return new SceneObject("Flying", picture, new FlightAltitude(), new ObjectView { disableChildren = true, width = -7 });
    }
}
