namespace Stage;

/// <summary>How a picture is drawn: a shader with its values.</summary>
public sealed class Material : Asset
{
}
