global using Stage;
