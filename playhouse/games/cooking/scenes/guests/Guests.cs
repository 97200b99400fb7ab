using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The four who stay in the café throughout. Seam.</summary>
internal static class Guests
{
    /// <summary>From left to right. The raccoon is the main one.</summary>
    public static IReadOnlyList<CafeId> All => [CafeId.Fox, CafeId.Raccoon, CafeId.Hippo, CafeId.Rabbit];

    /// <summary>The numbers by which dishes find them.</summary>
    public static IdentifiersData Ids => new([.. All.Select(guest => (int)guest)]);

    public static SceneObject Make(CafeId guest) => new($"{guest}",
        new CommonCharacterAnimator(),
        new ObjectIdentifier { _identifiersData = new IdentifiersData((int)guest) },
        new BoxCollider { Size = (2.6f, 4), Offset = (0, 2), IsTrigger = true });
}
