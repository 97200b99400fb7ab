using Playhouse;

return GameLoop.Run(new WindowOptions { Title = "Playhouse" }, App.Begin);
