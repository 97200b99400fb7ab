namespace Playhouse.Games.Boats;

/// <param name="templateName">The name of the list of its islands.</param>
internal readonly record struct IslandGeneratorTemplate(PortNameEnum portName, string templateName);
