using Playhouse.Gameplay;
using Playhouse.Painting;

namespace Playhouse.Games.Garage;

/// <summary>Where the vehicle is painted. Always the first department.</summary>
public sealed class PaintDepartment : DepartmentBase
{
    internal MagicPaint magicPaint = null!;

    public static PaintDepartment? Instance => null;

    /// <summary>Hidden, the paint feels no finger.</summary>
    public void SetActivePaint(bool value) => throw new NotImplementedException();

    public void SetPaintTexture(Bitmap texture) => throw new NotImplementedException();
}
