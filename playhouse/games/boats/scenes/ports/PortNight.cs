/*
 * Sorts the pictures of the night's town and of the quay into groups, and gives each group its
 * evening color in a NightMode. The quay must already have its Welcome, since the dwellers are
 * found through it.
 */
namespace Playhouse.Games.Boats;

/// <summary>The colors of a port in the evening, when its lanterns are lit.</summary>
internal static class PortNight
{
    private static readonly Color _town = Color.Parse("#786ed0");
    private static readonly Color _quay = Color.Parse("#9c90e0");

    /// <summary>Faces keep their colors.</summary>
    private static readonly Color _dwellers = Color.Parse("#eadcf6");

    private static readonly PerRun<Material> _twilight = new(static () => new Material(DayLight.Twilight));

    /// <param name="onlyByNight">The town is the first.</param>
    public static NightMode Make(SceneObject townByDay, SceneObject quay, SceneObject[] onlyByNight)
    {
        var town = onlyByNight[0];
        // A town without this part leaves the list empty, and then all its pictures but the lights
        // count as walls.
        SpriteRenderer[] landmark = town.Child("landmark") is { } face ? [.. PicturesOf(face)] : [];
        var (far, near) = (town.Get<Figure>()!.Part("lights"), quay.Get<Figure>()!.Part("lights"));
        SpriteRenderer[] dwellers = [.. quay.Get<Welcome>()!.dwellers.SelectMany(dweller => PicturesOf(dweller.SceneObject))];
        // Lights and landmark are taken out, so they get neither the walls' color nor the twilight
        // material. The landmark is colored with the dwellers instead.
        SpriteRenderer[] walls = [.. PicturesOf(town).Except(PicturesOf(far)).Except(landmark)];
        SpriteRenderer[] stones = [.. PicturesOf(quay).Except(PicturesOf(near)).Except(dwellers)];
        foreach (var picture in (SpriteRenderer[])[.. walls, .. stones])
            picture.Material = _twilight.Value;
        // The lights are listed besides the town that holds them, because PortBuilder and Quay
        // switch them off on their own, and an active parent does not switch on a child.
        return new NightMode
        {
            changes =
            [
                new(_town, walls),
                new(_quay, stones),
                new(_dwellers, [.. dwellers, .. landmark]),
            ],
            switchedObjects = [townByDay],
            _lights = [.. onlyByNight, far, near],
        };
    }

    private static IEnumerable<SpriteRenderer> PicturesOf(SceneObject part) => part.GetAllBelow<SpriteRenderer>(Search.All);
}
