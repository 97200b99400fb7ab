namespace Playhouse.Painting;

/// <summary>Finds the part of a picture that lies around its drawing.</summary>
internal static class OutsideArea
{
    /// <summary>The places of all pixels along the edges, and of the clear ones that are connected to them side by side.</summary>
    public static List<int> Find(Bitmap drawing)
    {
        int width = drawing.Width, height = drawing.Height;
        var pixels = drawing.Pixels;
        var isFound = new bool[pixels.Length];
        var found = new List<int>();
        for (var x = 0; x < width; x++)
        {
            Add(x);
            Add((height - 1) * width + x);
        }
        for (var y = 0; y < height; y++)
        {
            Add(y * width);
            Add(y * width + width - 1);
        }

        // Grows while it is walked through. What it holds beyond the edges has all four neighbors.
        for (var i = 0; i < found.Count; i++)
        {
            var (y, x) = Math.DivRem(found[i], width);
            if (x > 0)
                AddClear(found[i] - 1, pixels);
            if (x < width - 1)
                AddClear(found[i] + 1, pixels);
            if (y > 0)
                AddClear(found[i] - width, pixels);
            if (y < height - 1)
                AddClear(found[i] + width, pixels);
        }
        return found;

        void AddClear(int place, ReadOnlySpan<Color32> pixels)
        {
            if (pixels[place].A == 0)
                Add(place);
        }

        void Add(int place)
        {
            if (!isFound[place])
                found.Add(place);
            isFound[place] = true;
        }
    }
}
