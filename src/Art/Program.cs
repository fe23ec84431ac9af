Console.WriteLine("Emberline art");
