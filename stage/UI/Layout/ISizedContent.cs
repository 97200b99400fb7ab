namespace Stage;

/// <summary>A component that knows how much room its content wants: a text, a picture, a row of things.</summary>
public interface ISizedContent
{
    /// <summary>Widths are settled before heights are asked for.</summary>
    SizeRequest SizeRequestOn(Axis axis);
}
