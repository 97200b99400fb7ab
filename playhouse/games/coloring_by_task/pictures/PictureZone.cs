namespace Playhouse.Games.ColoringByTask;

/// <summary>A part of a picture that takes one color.</summary>
/// <param name="Color">As in "#8fd3f4". Zones of one color belong to one paint.</param>
/// <param name="LabelX">Where its value is written, in pixels to the right of the picture's middle.</param>
/// <param name="LabelY">And above it.</param>
/// <param name="Room">The diameter, in pixels, of the largest clear circle around that place.</param>
internal readonly record struct PictureZone(string Color, float LabelX, float LabelY, float Room);
