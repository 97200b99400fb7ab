using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Builds something to play with on an island. Its drawing has a back and a front, and things lie between the two.</summary>
internal static class IslandToy
{
    public const int Inside = Back + 1;

    private const int Back = SeaOrders.Islands + 1;
    private const int Front = Inside + 1;

    /// <param name="moves">Of the drawing.</param>
    /// <param name="answer">To a finger.</param>
    public static SceneObject Make(string drawing, Animator moves, Action? answer = null)
    {
        var picture = Content.Figure(drawing);
        SetOrder(picture.Child("back")!, Back);
        SetOrder(picture.Child("front")!, Front);
        picture.Add(moves);
        return new SceneObject(drawing, picture, new Tickles { _answer = answer });
    }

    /// <summary>Sounds as long as an island is open: the others get ready in silence.</summary>
    public static Action Sound(string name)
    {
        var sound = Content.Sound(name);
        return () =>
        {
            if (Island.opened != null)
                sound.PlayOnce();
        };
    }

    private static void SetOrder(SceneObject part, int order)
    {
        foreach (var renderer in part.GetAllBelow<Renderer>(Search.All))
            renderer.Order = order;
    }
}
