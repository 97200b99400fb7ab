using Playhouse.Gameplay;
using Stage;

namespace Director;

/// <summary>A hand that shows what to do, as a child sees it: those of games and of picture books look alike.</summary>
/// <param name="Tip">Where it points, in pixels of the picture.</param>
/// <param name="IsDown">It presses.</param>
internal readonly record struct ShownHand(Vector2 Tip, bool IsDown)
{
    public const string Up = "hand.up";
    public const string Down = "hand.down";

    /// <summary>A paler one comes or goes.</summary>
    private const float Paleness = 0.5f;

    /// <summary>All that are seen now. One is enough for anybody.</summary>
    public static List<ShownHand> FindAll() => FindAll(Surroundings.Now());

    public static List<ShownHand> FindAll(Surroundings surroundings)
    {
        var hands = new List<ShownHand>();
        foreach (var hand in surroundings.Hands)
            if (hand.Alpha > Paleness)
                hands.Add(new(hand.Position, hand.fingerSprite.Shown("hand") == Down));
        foreach (var picture in surroundings.HandPictures)
            if (picture.Color.A > Paleness && picture.SceneObject.GetAbove<HintHand>() == null
                && picture.SceneObject.Parent is { } hand && CameraOf(picture).ToScreen(hand.Transform.Position) is Vector2 tip
                && Screen.All.Contains(tip))
                hands.Add(new(tip, picture.SceneObject.Name == Down));
        return hands;
    }

    private static Camera CameraOf(Renderer picture) =>
        Scenes.FindAll<Camera>().Find(camera => picture.SceneObject.IsOnAny(camera.Layers)) ?? Camera.Main!;
}
