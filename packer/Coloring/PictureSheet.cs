using System.Text;
using System.Xml.Linq;
using Playhouse.Games.ColoringByTask;

namespace Packer;

/// <summary>Cuts a picture that is colored by task into what the game shows of it.</summary>
internal static class PictureSheet
{
    private const float IconScale = 0.4f;

    /// <summary>Zones are plain, and their edges lie under lines: a pixel for so many in each direction looks the same.</summary>
    private const int ZoneStep = 2;

    /// <summary>All icons come into memory together, and each picture by itself.</summary>
    private const string IconsFolder = "icons";

    public static ColoringSheet Make(string name, string file)
    {
        var svg = SvgDrawing.Load($"{name}-parts", file);
        var picture = new ZonedPicture(svg);
        if (picture.Faults is [var fault])
            throw new PackError(PackError.BadColoring, file, fault);
        if (picture.Faults is [var first, ..])
            throw new PackError(PackError.BadColoring, file, $"{first}. tools/areas.cs shows {picture.Faults.Count - 1} more");

        var folder = $"pictures/{name}";
        Drawing[] drawings =
        [
            Drawing.Of(picture.Lines, $"{name}-lines", folder),
            .. CutZones(picture).Select((zone, i) => Zone(zone, $"{name}-zone-{i + 1}", folder)),
            Parts(svg, folder),
            Icon(svg, picture.Layers.Bare(), $"{name}-icon"),
            Icon(svg, picture.Layers.Finished(), $"{name}-icon-colored"),
        ];
        return new ColoringSheet(file, drawings, $"{name}-zones", Encoding.UTF8.GetBytes(PictureZones.Write(picture.Zones)));
    }

    /// <summary>Each in white, cut to what it covers.</summary>
    private static Picture[] CutZones(ZonedPicture picture)
    {
        var (width, height) = (ZonedPicture.Width / ZoneStep, ZonedPicture.Height / ZoneStep);
        var boxes = Enumerable.Repeat((Left: width, Top: height, Right: 0, Bottom: 0), picture.Zones.Count).ToArray();
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                ref var box = ref boxes[ZoneAt(x, y)];
                box = (Math.Min(box.Left, x), Math.Min(box.Top, y), Math.Max(box.Right, x + 1), Math.Max(box.Bottom, y + 1));
            }

        var zones = Array.ConvertAll(boxes, box =>
            new Picture(box.Right - box.Left, box.Bottom - box.Top, new byte[(box.Right - box.Left) * (box.Bottom - box.Top) * 4])
            {
                Corner = (box.Left * ZoneStep, box.Top * ZoneStep),
                Scale = 1f / ZoneStep,
                IsZone = true,
            });
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var zone = ZoneAt(x, y);
                zones[zone].Row(y - boxes[zone].Top).Slice((x - boxes[zone].Left) * 4, 4).Fill(255);
            }
        return zones;

        int ZoneAt(int x, int y) => picture.Map[y * ZoneStep * ZonedPicture.Width + x * ZoneStep];
    }

    /// <summary>It stands on the picture's middle, as all of its layers do.</summary>
    private static Drawing Zone(Picture zone, string name, string folder) => new(name)
    {
        Folder = folder,
        Width = ZonedPicture.Width,
        Height = ZonedPicture.Height,
        Origin = (ZonedPicture.Width / 2f, ZonedPicture.Height / 2f),
        Whole = zone,
    };

    /// <summary>The figure that lies above the zones. The frame hides only a little of what reaches over the picture's edge.</summary>
    private static Drawing Parts(SvgDrawing svg, string folder)
    {
        svg.Root.Items.RemoveAll(i => i.Part?.Name == PictureLayers.ZonesGroup);
        var parts = DrawingMaker.Make(svg, folder);
        foreach (var picture in parts.Pictures)
            EraseOutside(picture);
        foreach (var limb in parts.Nodes.Where(n => PictureLayers.IsLimb(n.Name)))
            Whiten(limb.Picture);
        return parts;
    }

    /// <summary>The game gives it its zone's color.</summary>
    private static void Whiten(Picture? picture)
    {
        var pixels = picture is null ? [] : picture.Pixels.AsSpan();
        for (var i = 0; i < pixels.Length; i += 4)
            pixels.Slice(i, 3).Fill(pixels[i + 3]);
    }

    private static void EraseOutside(Picture picture)
    {
        for (var y = 0; y < picture.Height; y++)
        {
            var isInside = picture.Corner.Y + y is >= 0 and < ZonedPicture.Height;
            var left = isInside ? Math.Clamp((int)-picture.Corner.X, 0, picture.Width) : picture.Width;
            var right = Math.Clamp((int)(ZonedPicture.Width - picture.Corner.X), left, picture.Width);
            picture.Row(y)[..(left * 4)].Clear();
            picture.Row(y)[(right * 4)..].Clear();
        }
    }

    private static Drawing Icon(SvgDrawing svg, XElement shapes, string name)
    {
        var drawn = Rasterizer.Whole(svg, shapes, IconScale);
        return Drawing.Of(new Picture(drawn.Width, drawn.Height, drawn.Pixels), name, IconsFolder);
    }
}
