using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>Who lives on an island.</summary>
/// <param name="X">Where it stands, from the middle of the island.</param>
/// <param name="Hello">A sound.</param>
/// <param name="Laugh">A sound.</param>
internal sealed record IslandFriend(string Drawing, float X, string Hello, string Laugh)
{
    /// <summary>How far a pupil moves from its place.</summary>
    private const float EyeRoom = 0.05f;

    /// <summary>How high over the ground it stands.</summary>
    public float Above { get; init; }

    public SceneObject Make(Island island)
    {
        var figure = Content.Figure(Drawing);
        var moves = new Animator(IslandFriendAnimations.Machine);
        var friend = new Islander
        {
            _island = island,
            _animator = moves,
            _voice = new SoundSource(),
            _hello = Content.Sound(Hello),
            _laugh = Content.Sound(Laugh),
        };
        figure.Add(moves);
        figure.Add(friend._voice);
        return new SceneObject(Drawing, figure, friend,
            new SortingGroup { Order = SeaSortingOrders.IslandFriends },
            new StalkingEyes { eyes = EyesOf(figure) },
            new TouchReaction { _reaction = friend.Play });
    }

    /// <summary>Both eyes of a drawing, with pupils that can look at things.</summary>
    public static Eye[] EyesOf(SceneObject figure) => [EyeOf(figure, "left"), EyeOf(figure, "right")];

    private static Eye EyeOf(SceneObject figure, string side)
    {
        var pupil = figure.Get<Figure>()!.Part($"pupil-{side}");
        var socket = pupil.Parent!.Add($"Socket {side}", at: pupil.Transform.LocalPosition);
        pupil.SetParent(socket, Keep.Local);
        pupil.Transform.LocalPosition = Vector3.Zero;
        return new Eye(socket.Transform, pupil.Transform, EyeRoom);
    }
}
