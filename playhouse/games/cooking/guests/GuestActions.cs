namespace Playhouse.Games.Cooking;

/// <summary>The names of what guests do: of the triggers that ask for it, and of the states that play it.</summary>
internal static class GuestActions
{
    public const string Idle = "Idle";
    public const string Idle2 = "Idle2";

    public const string OpenMouth = "OpenMouth";
    public const string CloseMouth = "CloseMouth";

    public const string Eat = "Eat";
    public const string Drink = "Drink";
    public const string Slurp = "Slurp";

    public const string AfterEat = "AfterEat";
    public const string DeliciousAlways = "DeliciousAlways";
    public const string Dance = "Dance";
    public const string Freeze = "Freeze";
    public const string Sour = "Sour";
    public const string Steam = "Steam";
    public const string Tears = "Tears";

    public const string Click = "Click";
    public const string Happy = "Happy";
    public const string Sneeze = "Sneeze";
    public const string CreamFace = "CreamFace";
    public const string NextRoom = "NextRoom";
    public const string ToMenu = "ToMenu";

    public const string Hello = "Hello";
    public const string Sad = "Sad";
    public const string LookAt = "LookAt";
    public const string OnOtherHeroDrop = "OnOtherHeroDrop";
    public const string Attention = "Attention";
    public const string AttentionMenu = "AttentionMenu";

    /// <summary>A state's name without the number of its variant.</summary>
    public static string TriggerOf(string state) => state.TrimEnd('1', '2', '3');
}
