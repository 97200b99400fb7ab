using Playhouse;

GameLoop.Run(new WindowOptions { Title = "Playhouse" }, App.Begin);
