using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

/// <summary>A white picture with a zone for each word: "1 1 2" are two for the first paint and one for the second.</summary>
internal sealed class ZoneRig : IColoringZonesContainer, IFreeColoringZones
{
    public static readonly Color Blue = Color.Parse("#2060c0");

    public ZoneRig(SceneObject root, string zones, Color? color = null)
    {
        foreach (var (i, paint) in zones.Split(' ').Index())
            ColoringZones.Add(new Zone(root.Add($"Zone {i}", at: (i * 3, 0), new SpriteRenderer(), new BoxCollider()), int.Parse(paint), color ?? Blue));
    }

    public List<IColoringZone> ColoringZones { get; } = [];

    public IColoringZone? GetColoringZoneByInstanceId(int id) => ColoringZones.Find(zone => zone.Id == id);

    public IColoringZone? GetColoringZoneByIdentifier(int[] identifiers) =>
        ColoringZones.Find(zone => zone.ZoneIdentifier.Compare(identifiers));

    /// <summary>Paints the first that is left for this paint, up to where the other components hear of it.</summary>
    public IColoringZone Paint(int paint)
    {
        var zone = GetColoringZoneByIdentifier([paint])!;
        zone.SpriteRenderers.ForEach(renderer => renderer.Color = zone.ZoneColor);
        return zone;
    }

    private sealed class Zone(SceneObject touched, int paint, Color color) : IColoringZone
    {
        public IdentifiersData ZoneIdentifier { get; } = new(paint);

        public Transform ZoneExerciseTransform { get; } = touched.Add("Place", at: (1, 2, 3)).Transform;

        public Transform ZoneTransform => touched.Transform;

        public Label ZoneExerciseText { get; } = touched.Add("Value").Add(new Label());

        public Color ZoneColor => color;

        public List<SpriteRenderer> SpriteRenderers { get; } = [touched.Get<SpriteRenderer>()!];

        public void OnValueSet() { }
    }
}
