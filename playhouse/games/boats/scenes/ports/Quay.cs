using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The quay at which boats arrive, with two who live there.</summary>
internal static class Quay
{
    /// <summary>The x of its middle, seen from the boathouse.</summary>
    public const float Middle = -9.1f;

    /// <summary>Half of its width.</summary>
    public const float Half = 4.76f;

    /// <summary>The height of its planks above the water line.</summary>
    public const float Height = 0.36f;

    private const float Scale = 0.8f;

    /// <summary>How far a pupil moves from its place.</summary>
    private const float EyeRoom = 0.065f;

    public static SceneObject Make(Port port)
    {
        var quay = Content.Figure($"boats/quay-{port.Drawings}", Scale);
        quay.Add(new SortingGroup { Order = SeaSortingOrders.Quay });
        var figure = quay.Get<Figure>()!;
        figure.Part("lights").Active = false;
        var (left, right) = port.Dwellers;
        quay.Add(new Welcome { dwellers = [MakeAlive(figure.Part("friend-a"), left), MakeAlive(figure.Part("friend-b"), right)] });
        quay.Add(new StalkingEyes { eyes = [.. EyesOf(figure, "a"), .. EyesOf(figure, "b")] });
        return quay;
    }

    private static TouchReaction MakeAlive(SceneObject friend, PortFriend portFriend) => friend.Add(new TouchReaction
    {
        _sound = Content.Sound($"boats/{portFriend.Voice}"),
        _movement = PortFriendAnimations.Wave(portFriend),
        _idle = PortFriendAnimations.Beckon(portFriend),
    });

    private static IEnumerable<Eye> EyesOf(Figure figure, string friend)
    {
        foreach (var side in (string[])["left", "right"])
        {
            var pupil = figure.Part($"pupil-{friend}-{side}");
            var middle = pupil.Parent!.Add("Middle", at: pupil.Transform.LocalPosition);
            yield return new Eye(middle.Transform, pupil.Transform, EyeRoom);
        }
    }
}
