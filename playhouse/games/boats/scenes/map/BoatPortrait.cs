namespace Playhouse.Games.Boats;

/// <summary>A small picture of the kept boat down to below its water line, with its paint, its stickers and its captain.</summary>
internal static class BoatPortrait
{
    /// <summary>The picture's size in units: it has room for every boat as it is seen at sea.</summary>
    public const float Width = 6;
    public const float Height = 5.15f;

    private const int Pixels = 64;
    private const float WaterLine = -0.85f;

    /// <summary>Far from all that a scene shows.</summary>
    private static readonly Vector3 _studio = (0, 1000, 0);

    /// <summary>Belongs to the caller. The boat stays hidden.</summary>
    public static Texture Take(BoatData holder, BoatView boat)
    {
        var portrait = new Texture((int)(Width * Pixels), (int)(Height * Pixels)) { Name = "Boat" };
        var camera = new Camera { Enabled = false, Size = Height / 2 };
        boat.Transform.Position = _studio;
        holder.ShowBoat();
        var photographer = boat.SceneObject.Add("Photographer", at: (0, WaterLine + Height / 2), camera);
        camera.DrawInto(portrait);
        photographer.DestroyNow();
        holder.HideBoat();
        return portrait;
    }
}
