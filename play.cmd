@echo off
rem Builds the game and starts it. Options are handed on: play --help lists them.
dotnet run --project "%~dp0src\desktop" --configuration Release --verbosity quiet -- %*
