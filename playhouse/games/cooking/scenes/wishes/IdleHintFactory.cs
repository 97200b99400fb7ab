using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The hand for a child who rests.</summary>
internal static class IdleHintFactory
{
    /// <param name="show">Lets the hand show the next step of the room. It is hidden at the next touch.</param>
    public static IdleHint AddRestHints(this SceneObject room, Cafe cafe, Action<HintHand> show)
    {
        var rest = room.Add(new InactivityHandler());
        var hint = room.Add(new IdleHint { _rest = rest, _hand = cafe.Hand });
        rest._inactive.Add(() => hint.Show(show));
        return hint;
    }
}
