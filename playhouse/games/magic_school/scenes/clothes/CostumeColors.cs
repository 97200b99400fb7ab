/*
 * Supplies the five colors that a costume gives to a hero's arms, legs, feet and lower body. A
 * table keeps them as hex text beside the costume's name; Of looks up the row and parses it into a
 * LimbColors. Nothing is stored between calls, so they may come in any order, and each one parses
 * its row anew.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>What the costumes make of arms and legs.</summary>
internal static class CostumeColors
{
    /// <summary>
    /// The names are the cloth names that ClothDrawings.IsOutfit recognizes by "BodyCostume".
    /// BodyBottom repeats Leg, so that trousers run on into the hips, except in the two dresses:
    /// there the legs are white and BodyBottom repeats Arm, as with "#ff9fb6" for the pink one.
    /// </summary>
    private static readonly (string Costume, string Arm, string Leg, string FootTop, string FootBottom, string BodyBottom)[] _all =
    [
        ("BodyCostumeDracula", Arm: "#a98be0", Leg: "#4b4f8a", FootTop: "#5b4048", FootBottom: "#3b2a33", BodyBottom: "#4b4f8a"),
        ("BodyCostumeSuperHero", Arm: "#6fd3b5", Leg: "#6fd3b5", FootTop: "#ff9d4d", FootBottom: "#e2762a", BodyBottom: "#6fd3b5"),
        ("BodyCostumeGenie", Arm: "#ff9fb6", Leg: "#a98be0", FootTop: "#ff9fb6", FootBottom: "#ffc44e", BodyBottom: "#a98be0"),
        ("BodyCostumeStudent", Arm: "#fff6e3", Leg: "#6f7cc8", FootTop: "#c98f5a", FootBottom: "#9a6539", BodyBottom: "#6f7cc8"),

        ("BodyCostumeDino", Arm: "#8ccf5a", Leg: "#8ccf5a", FootTop: "#8ccf5a", FootBottom: "#5fa83c", BodyBottom: "#8ccf5a"),
        ("BodyCostumeAstrologer", Arm: "#3b3f74", Leg: "#3b3f74", FootTop: "#a98be0", FootBottom: "#7d5fc0", BodyBottom: "#3b3f74"),
        ("BodyCostumeArchmage", Arm: "#f2645a", Leg: "#f2645a", FootTop: "#a98be0", FootBottom: "#7d5fc0", BodyBottom: "#f2645a"),
        ("BodyCostumeSpellkid", Arm: "#6fd3b5", Leg: "#c98f5a", FootTop: "#9a6539", FootBottom: "#5b4048", BodyBottom: "#c98f5a"),

        ("BodyCostumeArtist", Arm: "#8fd3f4", Leg: "#3fa7d6", FootTop: "#f2645a", FootBottom: "#c9433f", BodyBottom: "#3fa7d6"),
        ("BodyCostumeFireman", Arm: "#f2645a", Leg: "#3b3f74", FootTop: "#f2645a", FootBottom: "#5b4048", BodyBottom: "#3b3f74"),
        ("BodyCostumePirate", Arm: "#fff6e3", Leg: "#c9433f", FootTop: "#8a6a72", FootBottom: "#5b4048", BodyBottom: "#c9433f"),
        ("BodyCostumePoliceman", Arm: "#3a8fd8", Leg: "#2f6fb3", FootTop: "#5b4048", FootBottom: "#3b2a33", BodyBottom: "#2f6fb3"),
        ("BodyCostumeSanta", Arm: "#f2645a", Leg: "#f2645a", FootTop: "#5b4048", FootBottom: "#3b2a33", BodyBottom: "#f2645a"),

        ("BodyCostumeScout", Arm: "#f6dfa4", Leg: "#5fa83c", FootTop: "#9a6539", FootBottom: "#5b4048", BodyBottom: "#5fa83c"),
        ("BodyCostumeSport", Arm: "#ffd34e", Leg: "#3fa7d6", FootTop: "#ff6f64", FootBottom: "#f4ffff", BodyBottom: "#3fa7d6"),
        ("BodyCostumeTuxedo", Arm: "#4b4f86", Leg: "#4b4f86", FootTop: "#5b4048", FootBottom: "#3b2a33", BodyBottom: "#4b4f86"),
        ("BodyCostumePinkDress", Arm: "#ff9fb6", Leg: "#ffffff", FootTop: "#ff6f64", FootBottom: "#e2564f", BodyBottom: "#ff9fb6"),
        ("BodyCostumeVioletDress", Arm: "#a98be0", Leg: "#ffffff", FootTop: "#a98be0", FootBottom: "#7d5fc0", BodyBottom: "#a98be0"),
    ];

    /// <summary>
    /// Expects the full name of a costume in the table, so a new costume needs a row there too.
    /// </summary>
    public static LimbColors Of(string costume)
    {
        // The comparison is exact, case included. With no match Array.Find gives a tuple whose
        // strings are null, and these go on to Color.Parse.
        var found = Array.Find(_all, colors => colors.Costume == costume);
        // All five arguments are of type Color, so the compiler wouldn't notice two of them
        // swapped: their order must stay that of LimbColors.
        return new(Color.Parse(found.Arm), Color.Parse(found.Leg), Color.Parse(found.FootTop), Color.Parse(found.FootBottom),
            Color.Parse(found.BodyBottom));
    }
}
