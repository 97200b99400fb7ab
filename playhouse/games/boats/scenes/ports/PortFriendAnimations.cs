/*
 * Turns a PortFriend's limb and swing into clips: a lively wave that Quay uses as the answer to a
 * touch, and a calmer one for idling. Both get their turning keys from Swings and differ in
 * rounds, length and stretch.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>How those who live in a port greet.</summary>
internal static class PortFriendAnimations
{
    public static Clip Wave(PortFriend portFriend) => new("wave", 1.3f,
        Turn(portFriend.Limb, Swings(portFriend, 1.2f, rounds: 3)),
        Stretch(Whole, (0, 1), (0.12f, 0.93f), (0.3f, 1.05f), (0.5f, 1), (0.8f, 1.02f), (1.1f, 1)));

    /// <summary>A small one, by itself.</summary>
    public static Clip Beckon(PortFriend portFriend) => new("beckon", 1.6f,
        Turn(portFriend.Limb, Swings(portFriend, 1.2f, rounds: 2)),
        Stretch(Whole, ToAndFro(1.6f, 2, 1, 1.015f)));

    /// <summary>
    /// Starts and ends at 0, so that the limb leaves from rest and returns to it. Three rounds in
    /// 1.2 seconds with a swing of (-6, 26) give seven keys 0.2 seconds apart: 0, -6, 26, -6, 26,
    /// -6, 0.
    /// </summary>
    private static Key[] Swings(PortFriend portFriend, float seconds, int rounds)
    {
        var keys = new Key[rounds * 2 + 1];
        for (var i = 1; i < keys.Length - 1; i++)
            keys[i] = (seconds * i / (keys.Length - 1), i % 2 == 1 ? portFriend.Swing.X : portFriend.Swing.Y);
        keys[^1] = (seconds, 0);
        return keys;
    }
}
