namespace Playhouse.Games.MagicSchool;

/// <summary>The colors in which a costume dresses the parts of a hero that it doesn't cover with pictures.</summary>
/// <param name="Arm">From the shoulder to the paw.</param>
/// <param name="Leg">Above the foot.</param>
/// <param name="FootTop">The upper part of a shoe.</param>
/// <param name="FootBottom">Its sole.</param>
/// <param name="BodyBottom">The lower third of the body.</param>
internal readonly record struct LimbColors(Color Arm, Color Leg, Color FootTop, Color FootBottom, Color BodyBottom);
