namespace Playhouse.Games.MagicSchool;

/// <summary>
/// The clothes of wardrobe and dressing game, each drawn once for all heroes. A drawing's parts have the names of the places in which
/// they hang on a hero.
/// </summary>
internal static class ClothDrawings
{
    public const string Pack = "clothes";

    /// <summary>The raccoon's own drawing, which both games show too.</summary>
    public const string RaccoonFolder = "clothes/raccoon";

    /// <summary>The drawings of those clothes that the wardrobe has too.</summary>
    public const string SchoolFolder = "clothes/school";

    /// <summary>The wardrobe's costumes as they lie in their row. What the raccoon wears elsewhere doesn't need them.</summary>
    public const string SchoolOutfitsFolder = "clothes/school-outfits";

    /// <summary>A cloth as it lies in its row: drawn about its middle, and a costume as a whole outfit.</summary>
    /// <param name="cloth">Its name in the code, such as "HatStudent".</param>
    public static SceneObject OnShelf(string cloth) =>
        IsOutfit(cloth) ? Content.Figure($"{FileOf(cloth)}-outfit") : Content.Figure(FileOf(cloth));

    /// <summary>Whether it is a costume: its shelf picture is one of its own, smaller than the costume is worn.</summary>
    public static bool IsOutfit(string cloth) => cloth.StartsWith("BodyCostume", StringComparison.Ordinal);

    /// <summary>Hangs a cloth's parts on a hero, hidden. The hero's movements carry them, and never move what is in them.</summary>
    public static SceneObject[] HangOn(Figure hero, string cloth)
    {
        SceneObject[] parts = [.. Content.Figure(FileOf(cloth)).Transform.Children.Select(part => part.SceneObject)];
        foreach (var part in parts)
        {
            part.Active = false;
            part.Add(new Figure());
            part.SetParent(hero.Part(part.Name), Keep.Local);
            part.Transform.LocalPosition = Vector3.Zero;
        }
        return parts;
    }

    private static string FileOf(string cloth) => $"{Pack}/{FileNames.Of(cloth)}";
}
