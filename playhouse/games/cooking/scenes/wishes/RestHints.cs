using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The hand for a child who rests. Seam.</summary>
internal static class RestHints
{
    /// <param name="show">Lets the hand show the next step of the room. It is hidden at the next touch.</param>
    public static void AddRestHints(this SceneObject room, Cafe cafe, Action<HintHand> show) { }
}
