namespace Playhouse.Painting;

/// <summary>How <see cref="MagicPaint"/> paints.</summary>
public enum DrawMode
{
    /// <summary>A round line.</summary>
    Pencil,

    /// <summary>A line of a picture's shape.</summary>
    Brush,

    /// <summary>Loose blots, denser while the mouse is held.</summary>
    Spray,

    /// <summary>Scattered shapes, lighter and darker or in several colors.</summary>
    Scatter,

    /// <summary>As <see cref="Scatter"/>, with shapes that are turned and scaled too.</summary>
    ScatterPro,

    /// <summary>Lays the chosen color where a pattern is opaque.</summary>
    Rail,

    /// <summary>Lays the chosen color with the light and shade of a pattern.</summary>
    Sand,

    /// <summary>Lays bare a pattern in its own colors.</summary>
    Pattern,

    /// <summary>Stamps a sticker.</summary>
    Paster,

    /// <summary>As <see cref="Brush"/>, in a color that drifts.</summary>
    Rainbow,
}
