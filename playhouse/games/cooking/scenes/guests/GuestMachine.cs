namespace Playhouse.Games.Cooking;

/// <summary>What leads a guest from one movement to the other. Seam.</summary>
internal static class GuestMachine
{
    /// <summary>Another one each time: it remembers what it drew.</summary>
    public static AnimatorMachine MakeFor(CafeId guest) => new() { States = ["Idle"] };
}
