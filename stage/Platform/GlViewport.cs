using Silk.NET.OpenGL;

namespace Stage;

/// <summary>Where the picture's pixels lie in what is drawn into.</summary>
/// <param name="Place">The whole picture, in real pixels from the lower left.</param>
/// <param name="IsFlipped">Textures hold their top row first.</param>
internal readonly record struct GlViewport(Rect Place, bool IsFlipped)
{
    /// <summary>Brings a real pixel's place to -1..1 over the whole picture, y up: two factors, then what is added to x and y.</summary>
    public Vector4 Frame
    {
        get
        {
            float x = 2 / Place.Width, y = 2 / Place.Height;
            return IsFlipped ? (x, -y, -1 - Place.X * x, 1 + Place.Y * y) : (x, y, -1 - Place.X * x, -1 - Place.Y * y);
        }
    }

    public void Use(GL gl, Rect area)
    {
        var (x, y, width, height) = ToPixels(area);
        gl.Viewport(x, y, width, height);
    }

    public void Clip(GL gl, Rect area)
    {
        var (x, y, width, height) = ToPixels(area);
        gl.Scissor(x, y, width, height);
    }

    private (int X, int Y, uint Width, uint Height) ToPixels(Rect area)
    {
        float scaleX = Place.Width / Screen.Width, scaleY = Place.Height / Screen.Height;
        var bottom = IsFlipped ? Screen.Height - area.Top : area.Y;
        int left = Round(Place.X + area.X * scaleX), low = Round(Place.Y + bottom * scaleY);
        int right = Round(Place.X + area.Right * scaleX), high = Round(Place.Y + (bottom + area.Height) * scaleY);
        return (left, low, (uint)(right - left), (uint)(high - low));
    }

    private static int Round(float value) => (int)MathF.Floor(value + 0.5f);
}
