namespace Playhouse.Games.Boats;

/// <param name="templateName">Of the list of its islands.</param>
internal readonly record struct IslandGeneratorTemplate(PortNameEnum portName, string templateName);
