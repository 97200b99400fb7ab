using Director;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

/// <summary>Plays as a child who knows all answers, by pointer alone.</summary>
internal sealed class PaintingChild(Driver app)
{
    /// <summary>The zones that are still to be painted.</summary>
    public static List<IColoringZone> Zones => Scenes.Find<FreeColoringZonesHolder>()?.ColoringZones ?? [];

    public static ColoringButtonRichText? Pot(IColoringZone zone) => Scenes.FindAll<ColoringButtonRichText>()
        .FirstOrDefault(pot => pot.IdentifiersData.Compare(zone.ZoneIdentifier.SelectedIdentifiers));

    public static Place Place(IColoringZone zone) => new(Camera.Main!.ToScreen(zone.ZoneExerciseTransform.Position));

    public void WaitForPicture()
    {
        app.PlayUntil(() => Zones.Count > 0 && Scenes.FindAll<ColoringButtonRichText>().Any());
        app.Play(1.5f);
    }

    /// <summary>One paint after the other. Leaves so many zones white.</summary>
    public void Paint(int left = 0)
    {
        while (Zones.Count > left)
        {
            var zone = Zones.MinBy(free => free.ZoneIdentifier.SelectedIdentifiers[0])!;
            app.Tap(new Place((Vector2)Pot(zone)!.Transform.Position));
            app.Tap(Place(zone));
            app.Play(0.1f);
        }
    }
}
